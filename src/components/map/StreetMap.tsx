'use dom';

import type { DOMProps } from 'expo/dom';
import { DomEvent, divIcon } from 'leaflet';
import { type CSSProperties, useEffect } from 'react';
import {
  AttributionControl,
  Circle,
  CircleMarker,
  MapContainer,
  Marker,
  ScaleControl,
  TileLayer,
  Tooltip,
  useMap,
  useMapEvent,
} from 'react-leaflet';
import type { Point } from '../../platform/location/coordinates';
import { color, radius, touch } from '../theme';
import { MAP_STYLES } from './mapStyles';

interface Props {
  center: Point;
  /** Where the device is. */
  own?: Point;
  circles: Point[];
  /** Of every circle, in metres. */
  radius: number;
  mark?: Point & { text: string };
  tiles: string;
  onPress(latitude: number, longitude: number): Promise<void>;
  dom?: DOMProps;
}

/** The phone shows this page in a web view of its own, so it may only use what a browser has. */
export default function StreetMap({ center, own, circles, radius, mark, tiles, onPress }: Props) {
  return (
    <MapContainer
      center={place(center)}
      zoom={16}
      zoomControl={false}
      attributionControl={false}
      style={WHOLE_PAGE}
    >
      <style>{MAP_STYLES}</style>
      <TileLayer url={tiles} attribution="© OpenStreetMap" />
      <AttributionControl prefix={false} />
      <ScaleControl imperial={false} />
      <Buttons own={own} />
      <Behaviour center={center} mark={mark} onPress={onPress} />
      {circles.map((circle) => (
        <Circle
          key={`${circle.latitude},${circle.longitude}`}
          center={place(circle)}
          radius={radius}
          pathOptions={AREA}
        />
      ))}
      {own && <CircleMarker center={place(own)} radius={8} pathOptions={OWN} />}
      {mark && (
        <Marker position={place(mark)} icon={PIN}>
          <Tooltip permanent direction="top" offset={[0, -28]}>
            {mark.text}
          </Tooltip>
        </Marker>
      )}
    </MapContainer>
  );
}

/** Many phones in China keep the web view that they were sold with. Up to Android 10, it doesn't know `inset`. */
const WHOLE_PAGE: CSSProperties = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };

const place = ({ latitude, longitude }: Point): [number, number] => [latitude, longitude];

/** Half of the widest label, and what stands over a pin. */
const LABEL: [number, number] = [130, 100];

/** Objects are new at every change that the phone passes on, so only what they hold is compared. */
function Behaviour({ center, mark, onPress }: Pick<Props, 'center' | 'mark' | 'onPress'>) {
  const map = useMap();
  const [latitude, longitude] = place(center);
  const [markLatitude, markLongitude] = mark ? place(mark) : [];
  useEffect(() => void map.setView([latitude, longitude]), [map, latitude, longitude]);
  useEffect(() => {
    if (markLatitude !== undefined && markLongitude !== undefined)
      map.panInside([markLatitude, markLongitude], { padding: LABEL });
  }, [map, markLatitude, markLongitude]);
  useMapEvent('click', ({ latlng }) => void onPress(latlng.lat, latlng.lng));
  return null;
}

/** The map's own are too small for a thumb. */
function Buttons({ own }: Pick<Props, 'own'>) {
  const map = useMap();
  return (
    <div className="leaflet-bottom leaflet-right">
      <div
        ref={(group) => void (group && DomEvent.disableClickPropagation(group))}
        className="leaflet-control"
        style={{ marginBottom: 28, display: 'grid', gap: 8 }}
      >
        {own && (
          <MapButton
            label="我的位置"
            lines="M12 6a6 6 0 1 0 .01 0M12 2v4M12 18v4M2 12h4M18 12h4"
            onClick={() => map.flyTo(place(own))}
          />
        )}
        <MapButton label="放大" lines="M12 5v14M5 12h14" onClick={() => map.zoomIn()} />
        <MapButton label="缩小" lines="M5 12h14" onClick={() => map.zoomOut()} />
      </div>
    </div>
  );
}

const MapButton = ({ label, lines, onClick }: { label: string; lines: string; onClick(): void }) => (
  <button type="button" aria-label={label} onClick={onClick} style={BUTTON}>
    <svg viewBox="0 0 24 24" width={22} fill="none" stroke={color.text} strokeWidth={2} aria-hidden>
      <path d={lines} />
    </svg>
  </button>
);

const BUTTON: CSSProperties = {
  display: 'grid',
  placeContent: 'center',
  width: touch,
  height: touch,
  border: `1px solid ${color.line}`,
  borderRadius: radius,
  background: color.surface,
};

const AREA = {
  weight: 5,
  color: 'rgba(0, 0, 255, 0.3)',
  opacity: 1,
  fillColor: 'rgba(0, 255, 0, 0.3)',
  fillOpacity: 1,
};

const OWN = { weight: 3, color: color.surface, fillColor: color.blue, fillOpacity: 1 };

const PIN = divIcon({
  className: '',
  iconSize: [24, 24],
  iconAnchor: [12, 24],
  html: `<svg viewBox="0 0 24 24" fill="${color.red}"><path d="M12 0a8 8 0 0 0-8 8c0 6 8 16 8 16s8-10 8-16a8 8 0 0 0-8-8zm0 11a3 3 0 1 1 0-6 3 3 0 0 1 0 6z"/></svg>`,
});
