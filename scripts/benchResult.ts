export interface BenchResult {
  name: string;
  measured: string;
  aim: string;
  holds: boolean;
}
