/*
 * Turns a fixed set of Lucide icons into SVG markup. `iconShapes` writes out an icon's elements
 * and leaves colour and line width to the group around them, so `icon` here and `gift` in gifts.ts
 * can style the same shapes differently.
 */
import BookUser from 'lucide/dist/esm/icons/book-user.mjs';
import Car from 'lucide/dist/esm/icons/car.mjs';
import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs';
import CupSoda from 'lucide/dist/esm/icons/cup-soda.mjs';
import Gem from 'lucide/dist/esm/icons/gem.mjs';
import GraduationCap from 'lucide/dist/esm/icons/graduation-cap.mjs';
import Headphones from 'lucide/dist/esm/icons/headphones.mjs';
import Hospital from 'lucide/dist/esm/icons/hospital.mjs';
import Info from 'lucide/dist/esm/icons/info.mjs';
import MessageSquareText from 'lucide/dist/esm/icons/message-square-text.mjs';
import Ruler from 'lucide/dist/esm/icons/ruler.mjs';
import Settings from 'lucide/dist/esm/icons/settings.mjs';
import ShieldCheck from 'lucide/dist/esm/icons/shield-check.mjs';
import ShoppingBag from 'lucide/dist/esm/icons/shopping-bag.mjs';
import Sun from 'lucide/dist/esm/icons/sun.mjs';
import TrainFront from 'lucide/dist/esm/icons/train-front.mjs';
import Trees from 'lucide/dist/esm/icons/trees.mjs';
import Umbrella from 'lucide/dist/esm/icons/umbrella.mjs';
import { svg } from './svg.ts';

/**
 * The keys become part of picture paths such as /img/pictures/icon/Car-e8590c.svg. `draw` splits
 * the values there at hyphens, so a key must not contain one.
 */
const icons = {
  BookUser,
  Car,
  CreditCard,
  CupSoda,
  Gem,
  GraduationCap,
  Headphones,
  Hospital,
  Info,
  MessageSquareText,
  Ruler,
  Settings,
  ShieldCheck,
  ShoppingBag,
  Sun,
  TrainFront,
  Trees,
  Umbrella,
};

export type IconName = keyof typeof icons;

/** The shapes of an icon in a square of 24 units, without a colour. */
export const iconShapes = (name: IconName) =>
  icons[name]
    .map(
      ([tag, attributes]) =>
        `<${tag} ${Object.entries(attributes)
          .map(([key, value]) => `${key}="${value}"`)
          .join(' ')}/>`,
    )
    .join('');

/** `colour` comes without its "#". */
export function icon(name: IconName, colour: string) {
  // Scaling by 4 makes the 24 units fill the 96 pixels. `draw` passes a value made only of digits
  // as a number, so `colour` must become a string again before `replace` can run.
  return svg(
    96,
    96,
    `<g transform="scale(4)" fill="none" stroke="#${String(colour).replace(/\W/g, '')}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round">${iconShapes(name)}</g>`,
  );
}
