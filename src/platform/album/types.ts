export interface Picture {
  url: string;
  /** Under which a copy is kept. */
  fileName?: string;
  /** The picture is a file of this device. */
  isLocal?: boolean;
}
