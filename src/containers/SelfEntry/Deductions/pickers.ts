import type { ChosenRow } from '../../../components/form/choices';
import { pick } from '../../../navigation/pick';

export const pickCountry = (value: ChosenRow | null) => pick('CountrySelectModal', { value });

export const pickRegion = (value: ChosenRow | null) => pick('RegionSelectModal', { value });
