export interface MapPoint {
  longitude: number;
  latitude: number;
}

/** The user's position, and when it was requested. */
export interface UserPosition extends MapPoint {
  askedAt: number;
}

export interface MapCamera extends MapPoint {
  zoom: number;
}

/** The centre and zoom of the visible area, and its size in degrees. */
export interface VisibleArea extends MapCamera {
  longitudeSpan: number;
  latitudeSpan: number;
}

/** Two lines of text on a disc, centred at the marker's position. */
interface Disc {
  shape: 'disc';
  title: string;
  subtitle: string;
}

export interface PillPart {
  text: string;
  colour: string;
  /** Background colour of this text only. */
  ground?: string;
}

/** Texts side by side on a pill that points at the marker's position. */
interface Pill {
  shape: 'pill';
  ground: string;
  /** The URL of a picture before the texts. */
  icon?: string;
  parts: PillPart[];
}

/** A picture whose bottom is at the marker's position; sizes are in points. */
interface Picture {
  shape: 'picture';
  uri: string;
  width: number;
  height: number;
}

export type MarkerLook = Disc | Pill | Picture;

/** Only plain data, because `LeafletMap` runs in a web view on phones. */
export interface DrawnMarker {
  /** Unique on the map. */
  id: string;
  position: MapPoint;
  look: MarkerLook;
  isSelected?: boolean;
  /** Higher layers cover lower ones. */
  layer?: number;
  isPressable: boolean;
}

export interface MapPolygon {
  id: string;
  ring: MapPoint[];
  stroke: string;
  strokeWidth: number;
  fill: string;
}

/** Moves the map to `target`. A new `turn` moves it again, even to the same target. */
export interface MapMove {
  turn: number;
  target: MapPoint & { zoom?: number };
}
