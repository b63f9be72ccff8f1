import BookUser from 'lucide/dist/esm/icons/book-user.mjs';
import Car from 'lucide/dist/esm/icons/car.mjs';
import GraduationCap from 'lucide/dist/esm/icons/graduation-cap.mjs';
import Hospital from 'lucide/dist/esm/icons/hospital.mjs';
import Info from 'lucide/dist/esm/icons/info.mjs';
import MessageSquareText from 'lucide/dist/esm/icons/message-square-text.mjs';
import Settings from 'lucide/dist/esm/icons/settings.mjs';
import ShieldCheck from 'lucide/dist/esm/icons/shield-check.mjs';
import ShoppingBag from 'lucide/dist/esm/icons/shopping-bag.mjs';
import Sun from 'lucide/dist/esm/icons/sun.mjs';
import TrainFront from 'lucide/dist/esm/icons/train-front.mjs';
import Trees from 'lucide/dist/esm/icons/trees.mjs';
import { svg } from './svg.ts';

const icons = {
  BookUser,
  Car,
  GraduationCap,
  Hospital,
  Info,
  MessageSquareText,
  Settings,
  ShieldCheck,
  ShoppingBag,
  Sun,
  TrainFront,
  Trees,
};

export type IconName = keyof typeof icons;

/** `colour` comes without its "#". */
export function icon(name: string, colour: string) {
  const shapes = (icons[name as IconName] ?? Info).map(
    ([tag, attributes]) =>
      `<${tag} ${Object.entries(attributes)
        .map(([key, value]) => `${key}="${value}"`)
        .join(' ')}/>`,
  );
  return svg(
    96,
    96,
    `<g transform="scale(4)" fill="none" stroke="#${String(colour).replace(/\W/g, '')}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round">${shapes.join('')}</g>`,
  );
}
