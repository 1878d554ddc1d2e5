import { IconDefaultAvatarFemale, IconDefaultAvatarMale } from './icons';

const FEMALE = '1';

interface Props {
  genderId?: string | number;
  width: number;
}

/** Stands for a person of whom there is no picture. */
export const PersonAvatar = ({ genderId, width }: Props) =>
  String(genderId) === FEMALE ? (
    <IconDefaultAvatarFemale width={width} />
  ) : (
    <IconDefaultAvatarMale width={width} />
  );
