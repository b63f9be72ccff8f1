import type { StyleProp, TextStyle } from 'react-native';

/** A short message. Each call returns the function that takes back its own message, and no other. */
interface Toaster {
  show(text?: string | null): () => void;
  /** Leaves a message that is being read where it is, above the text. */
  add(text: string): () => void;
  success(text?: string | null): () => void;
  fail(text?: string | null): () => void;
  /** Stays until it is taken back. */
  zvLoading(text?: string | null): () => void;
  isShown(): boolean;
}

interface Question {
  /** "confirm" has two buttons, and stays until it is hidden. */
  type?: 'alert' | 'confirm';
  title?: string;
  content?: string;
  contentStyle?: StyleProp<TextStyle>;
  rightText?: string;
  onConfirm?: () => void;
}

interface Asker {
  show(question: Question): void;
  hide(): void;
}

const nothing = () => undefined;
const nobody = () => nothing;

/** What the app tells its user and asks him. The component kit puts itself in here, and shows it. */
export const notices: { toast: Toaster; dialog: Asker } = {
  toast: {
    show: nobody,
    add: nobody,
    success: nobody,
    fail: nobody,
    zvLoading: nobody,
    isShown: () => false,
  },
  dialog: { show: nothing, hide: nothing },
};
