export interface BenchResult {
  name: string;
  measured: string;
  aim: string;
  holds: boolean;
}

interface Compared {
  name: string;
  time: number;
  emptyTime: number;
  maxRatio: number;
  show: (time: number) => string;
}

/** Compares the app's time with that of an empty app on the same machine. */
export const compared = ({ name, time, emptyTime, maxRatio, show }: Compared): BenchResult => ({
  name,
  measured: `${show(time)}, empty app ${show(emptyTime)}: ${(time / emptyTime).toFixed(2)} times`,
  aim: `${maxRatio} times`,
  holds: time <= emptyTime * maxRatio,
});
