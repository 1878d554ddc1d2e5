import { Later, later } from '../components/Later';
import type { MapLocationProps } from './LocationMap';

const map = later(() => import('./LocationMap'));

/** A map, whose code is loaded when one is first shown. */
export const MapLocationView = (props: MapLocationProps) => <Later piece={map} props={props} />;
