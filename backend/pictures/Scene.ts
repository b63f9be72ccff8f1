import { darker, lighter } from './colour.ts';

/** A point, in metres: `x` to the right, `y` up, `z` away from the viewer. */
export type Place = [x: number, y: number, z: number];

export interface Camera {
  eye: Place;
  /** How far the camera looks to the right, in radians. Vertical lines always stay vertical. */
  turn: number;
  zoom: number;
  /** Eye level's y position in the picture. */
  horizon: number;
}

export const WIDTH = 800;
export const HEIGHT = 600;

const round = (value: number) => Math.round(value * 10) / 10;

/** Draws flat surfaces in perspective, later ones on top. */
export class Scene {
  readonly #shapes: string[] = [];
  readonly #camera: Camera;

  constructor(camera: Camera) {
    this.#camera = camera;
  }

  project([x, y, z]: Place): [x: number, y: number] {
    const { eye, turn, zoom, horizon } = this.#camera;
    const right = x - eye[0];
    const away = z - eye[2];
    const depth = Math.max(0.05, right * Math.sin(turn) + away * Math.cos(turn));
    const side = right * Math.cos(turn) - away * Math.sin(turn);
    return [round(WIDTH / 2 + (zoom * side) / depth), round(horizon - (zoom * (y - eye[1])) / depth)];
  }

  /** An area's SVG path, with relative coordinates to keep it short. */
  outline(corners: Place[]) {
    let [lastX, lastY] = [0, 0];
    const steps = corners.map((corner) => {
      const [x, y] = this.project(corner);
      const step = `${round(x - lastX)} ${round(y - lastY)}`;
      [lastX, lastY] = [x, y];
      return step;
    });
    return `M${steps[0]}l${steps.slice(1).join(' ')}z`;
  }

  /** Adds SVG markup, in pixels instead of metres. */
  add(markup: string) {
    this.#shapes.push(markup);
  }

  surfaces(areas: Place[][], fill: string, more = '') {
    if (areas.length > 0)
      this.add(
        `<path fill="${fill}" ${more} d="${areas.map((corners) => this.outline(corners)).join('')}"/>`,
      );
  }

  surface(corners: Place[], fill: string, more = '') {
    this.surfaces([corners], fill, more);
  }

  /** Draws the visible sides of an upright block, lit from the left. */
  block([x, y, z]: Place, [width, height, depth]: Place, colour: string, softness = 0) {
    const { eye } = this.#camera;
    const [right, top, back] = [x + width, y + height, z + depth];
    const soft = (fill: string) =>
      softness > 0 ? `stroke="${fill}" stroke-width="${softness}" stroke-linejoin="round"` : '';
    const side = (corners: Place[], fill: string) => this.surface(corners, fill, soft(fill));
    if (eye[0] > right)
      side(
        [
          [right, y, z],
          [right, top, z],
          [right, top, back],
          [right, y, back],
        ],
        darker(colour, 0.22),
      );
    if (eye[0] < x)
      side(
        [
          [x, y, z],
          [x, top, z],
          [x, top, back],
          [x, y, back],
        ],
        darker(colour, 0.06),
      );
    if (eye[1] > top)
      side(
        [
          [x, top, z],
          [right, top, z],
          [right, top, back],
          [x, top, back],
        ],
        lighter(colour, 0.18),
      );
    side(
      [
        [x, y, z],
        [right, y, z],
        [right, top, z],
        [x, top, z],
      ],
      darker(colour, 0.1),
    );
  }

  toString() {
    return this.#shapes.join('');
  }
}
