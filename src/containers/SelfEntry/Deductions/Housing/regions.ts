import type { RegionPath } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { Id } from '@vorund/korvo-util';
import type { ChosenRow } from '../../../../components/form/choices';

/** The city, or what is known of a region that has none. */
export const regionText = (region?: RegionPath) => region?.cityName ?? region?.provinceName;

/** The region that a record has, as a choice. Older ones know no more than its path. */
export const chosenRegion = (id?: Id | null, region?: RegionPath): ChosenRow => ({
  id: id ?? region?.cityId ?? region?.provinceId ?? null,
  name: regionText(region),
});

/** A chosen region as the service takes it, whatever its level. */
export const regionPath = ({ id, name }: ChosenRow): RegionPath => ({ provinceId: id, provinceName: name });
