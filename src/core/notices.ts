import type { StyleProp, TextStyle } from 'react-native';

/** Shows short messages. Showing one returns a function that hides only that message. */
interface Toaster {
  show(text?: string | null): () => void;
  /** Shows the text below the current message, or alone if there is none. */
  add(text: string): () => void;
  success(text?: string | null): () => void;
  fail(text?: string | null): () => void;
  /** A loading toast, shown until hidden. */
  zvLoading(text?: string | null): () => void;
  isShown(): boolean;
}

interface Question {
  /** "confirm" has two buttons. The right one leaves the dialog open: `onConfirm` can close it. */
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

/** The app's toasts and dialogs. `showNotices` replaces these placeholders with real ones. */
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
