import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { TextInputModal } from '@/component/zvComponent/overlays/TextInputModal';
import { HANDLED_BY_CALLER } from '@/core/httpRequest';
import { type Action, runAction } from '@/core/runAction';

interface AskTextProps<Result>
  extends Omit<ComponentProps<typeof TextInputModal>, 'ref' | 'commitFunc' | 'maxNumber'> {
  ref: Ref<DialogHandle>;
  maxNumber?: number;
  /** The dialog closes once this is false, for example after a colleague's audit. */
  isWanted?: boolean;
  /** Returns the action for `runAction`. */
  submit: (text: string) => Action<Result>;
}

/** A dialog that submits one text. After a failure, the user needn't type the text again. */
export function AskText<Result>({ ref, isWanted = true, submit, ...dialog }: AskTextProps<Result>) {
  const modal = useRef<DialogHandle>(null);
  const [draft, setDraft] = useState('');
  useImperativeHandle(ref, () => ({
    open: () => modal.current?.open(),
    close: () => modal.current?.close(),
  }));
  useEffect(() => {
    if (!isWanted) modal.current?.close();
  }, [isWanted]);
  return (
    <TextInputModal
      ref={modal}
      maxNumber={200}
      draft={draft}
      {...dialog}
      commitFunc={(text) => {
        const action = submit(text);
        runAction({
          ...action,
          onSuccess: (result) => {
            setDraft('');
            modal.current?.close();
            action.onSuccess?.(result);
          },
          onApiError: (answer) => {
            if (answer.code === HANDLED_BY_CALLER) {
              // The record has changed. When the dialog opens again, it still has the text.
              setDraft(text);
              modal.current?.close();
            }
            action.onApiError?.(answer);
          },
        });
      }}
    />
  );
}
