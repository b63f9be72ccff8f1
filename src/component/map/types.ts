export interface MapPoint {
  longitude: number;
  latitude: number;
}

/** Where the user is, and when that was asked for. */
export interface UserPosition extends MapPoint {
  askedAt: number;
}

export interface MapCamera extends MapPoint {
  zoom: number;
}

/** What the map shows once it has come to rest. The spans are those of the whole view, in degrees. */
export interface VisibleArea extends MapCamera {
  longitudeSpan: number;
  latitudeSpan: number;
}

/** Two lines of text on a disc, centred at its position. */
interface Disc {
  shape: 'disc';
  title: string;
  subtitle: string;
}

export interface PillPart {
  text: string;
  colour: string;
  /** Sets the part off from the pill. */
  ground?: string;
}

/** Texts side by side on a pill that points at its position. */
interface Pill {
  shape: 'pill';
  ground: string;
  /** The address of a picture before the texts. */
  icon?: string;
  parts: PillPart[];
}

/** A picture whose foot stands at its position; sizes are in points. */
interface Picture {
  shape: 'picture';
  uri: string;
  width: number;
  height: number;
}

export type MarkerLook = Disc | Pill | Picture;

/** Plain data, as everything that the map is given: on phones the map runs in a web view of its own. */
export interface DrawnMarker {
  /** Differs from that of every other marker on the map. */
  id: string;
  position: MapPoint;
  look: MarkerLook;
  isSelected?: boolean;
  /** Markers of a higher layer stand above all others. */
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

/** A new `turn` moves the map there, even when the place is the same as before. */
export interface MapMove {
  turn: number;
  target: MapPoint & { zoom?: number };
}
