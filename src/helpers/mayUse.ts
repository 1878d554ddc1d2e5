import { showAlert } from '../components/showAlert';
import { requestAlbum, requestCamera, requestPhoto, requestPosition } from '../platform/permissions';

const REQUESTS = {
  album: requestAlbum,
  camera: requestCamera,
  photo: requestPhoto,
  position: requestPosition,
};

/** Whether the person lets the client use a facility. Who refuses reads how to allow it later. */
export async function mayUse(facility: keyof typeof REQUESTS): Promise<boolean> {
  const refusal = await REQUESTS[facility]();
  if (refusal) showAlert(...refusal);
  return !refusal;
}
