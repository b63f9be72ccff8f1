import {
  type PointerEvent,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Text } from 'react-native';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import type { WheelProps } from './Wheel';

export const ENTRY_HEIGHT = scaleSize(96);

/** How long a wheel must stand still to count as stopped. */
const REST_MS = 120;

/** The angle between neighbouring entries, in radians. It makes the drum about as high as five entries. */
const ANGLE = Math.PI / 8;
const RADIUS = ENTRY_HEIGHT / ANGLE;

/** Bends the visible entries, so that the wheel looks like a drum. */
function bend(list: HTMLElement) {
  const middle = list.scrollTop / ENTRY_HEIGHT;
  for (let index = Math.max(0, Math.floor(middle) - 5); index < middle + 5; index++) {
    // Moves only the entry's content. The entry's own position decides where the scrolling stops.
    const entry = list.children[index]?.firstElementChild;
    if (!(entry instanceof HTMLElement)) return;
    const distance = index - middle;
    const angle = Math.min(Math.max(distance * ANGLE, -Math.PI / 2), Math.PI / 2);
    const shift = RADIUS * Math.sin(angle) - distance * ENTRY_HEIGHT;
    entry.style.transform = `translateY(${shift}px) rotateX(${-angle}rad)`;
    entry.style.opacity = String(Math.cos(angle) * Math.max(0.5, 1 - Math.abs(distance) / 2));
  }
}

/**
 * A list that looks like a drum. It scrolls natively by touch, mouse wheel and keys. A mouse can also drag
 * it. A tap or click chooses an entry.
 */
export function Wheel({ label, texts, position, onTurn, onRest }: WheelProps) {
  const id = useId();
  const area = useRef<HTMLDivElement>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const pull = useRef<{ y: number; top: number }>(undefined);
  /** Whether the last press dragged the wheel. Some browsers end a drag with a click, which is ignored. */
  const isPulled = useRef(false);
  /** The index to which the wheel is gliding. It counts as chosen already, so that "确定" needn't wait. */
  const aim = useRef<number>(undefined);

  const [start] = useState(position);
  useLayoutEffect(() => {
    if (!area.current) return;
    area.current.scrollTop = start * ENTRY_HEIGHT;
    bend(area.current);
  }, [start]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const turnTo = (index: number) => {
    aim.current = index;
    onTurn(index);
    area.current?.scrollTo({ top: index * ENTRY_HEIGHT, behavior: 'smooth' });
  };
  const takeOver = () => {
    aim.current = undefined;
  };

  const turnWheel = useEffectEvent((event: WheelEvent) => {
    const list = area.current;
    // Trackpads scroll in small steps, and may pass several entries.
    if (!list || Math.abs(event.deltaY) < ENTRY_HEIGHT) return takeOver();
    event.preventDefault();
    const from = aim.current ?? Math.round(list.scrollTop / ENTRY_HEIGHT);
    turnTo(Math.min(Math.max(from + Math.sign(event.deltaY), 0), texts.length - 1));
  });
  useEffect(() => {
    // React's own wheel handlers can't prevent the scroll.
    area.current?.addEventListener('wheel', (event) => turnWheel(event), { passive: false });
  }, []);

  const waitForRest = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      const list = area.current;
      if (!list || pull.current) return;
      list.style.scrollSnapType = SNAP;
      // Browsers may stop a gliding wheel before it has reached its aim.
      if (aim.current !== undefined) list.scrollTop = aim.current * ENTRY_HEIGHT;
      onRest();
    }, REST_MS);
  };
  const scroll = () => {
    const list = area.current;
    if (!list) return;
    bend(list);
    const middle = Math.min(Math.max(Math.round(list.scrollTop / ENTRY_HEIGHT), 0), texts.length - 1);
    onTurn(aim.current ?? middle);
    waitForRest();
  };

  const startPull = ({ pointerType, clientY }: PointerEvent) => {
    takeOver();
    isPulled.current = false;
    if (pointerType !== 'mouse' || !area.current) return;
    pull.current = { y: clientY, top: area.current.scrollTop };
  };
  const movePull = ({ clientY, pointerId }: PointerEvent) => {
    const [from, list] = [pull.current, area.current];
    if (!from || !list || (!isPulled.current && Math.abs(clientY - from.y) < 4)) return;
    if (!isPulled.current) list.setPointerCapture(pointerId);
    isPulled.current = true;
    list.style.scrollSnapType = 'none';
    list.scrollTop = from.top + from.y - clientY;
  };
  const endPull = () => {
    pull.current = undefined;
    if (isPulled.current && area.current) turnTo(Math.round(area.current.scrollTop / ENTRY_HEIGHT));
    waitForRest();
  };

  return (
    <div
      ref={area}
      style={styles.area}
      role="listbox"
      aria-label={label}
      aria-activedescendant={`${id}${position}`}
      tabIndex={0}
      onScroll={scroll}
      onKeyDown={takeOver}
      onPointerDown={startPull}
      onPointerMove={movePull}
      onPointerUp={endPull}
      onPointerCancel={endPull}
    >
      {texts.map((text, index) => (
        // biome-ignore lint/a11y/useKeyWithClickEvents: the arrow keys turn the wheel
        <div
          // biome-ignore lint/suspicious/noArrayIndexKey: an entry's key is its position
          key={index}
          id={`${id}${index}`}
          style={styles.entry}
          role="option"
          tabIndex={-1}
          aria-selected={index === position}
          onClick={() => isPulled.current || turnTo(index)}
        >
          <div>
            <Text style={styles.text}>{text}</Text>
          </div>
        </div>
      ))}
    </div>
  );
}

const SNAP = 'y mandatory';

const styles = {
  area: {
    boxSizing: 'border-box',
    height: 5 * ENTRY_HEIGHT,
    padding: `${2 * ENTRY_HEIGHT}px 0`,
    overflowY: 'auto',
    overflowX: 'hidden',
    scrollbarWidth: 'none',
    scrollSnapType: SNAP,
    overscrollBehavior: 'contain',
    userSelect: 'none',
    outline: 'none',
    cursor: 'grab',
  },
  entry: {
    height: ENTRY_HEIGHT,
    lineHeight: `${ENTRY_HEIGHT}px`,
    scrollSnapAlign: 'center',
    textAlign: 'center',
    whiteSpace: 'nowrap',
  },
  text: { fontSize: setSpText(32), color: TEXT_COLOR.TEXT_VVI_COLOR },
} as const;
