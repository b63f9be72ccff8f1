import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { TextInputModal } from '@/component/zvComponent/overlays/TextInputModal';
import { READ_BY_CALLER } from '@/core/httpRequest';
import { type Action, runAction } from '@/core/runAction';

interface AskTextProps<Result>
  extends Omit<ComponentProps<typeof TextInputModal>, 'ref' | 'commitFunc' | 'maxNumber'> {
  ref: Ref<DialogHandle>;
  maxNumber?: number;
  /** Closes when it turns false: somebody else has settled the record. */
  isWanted?: boolean;
  /** What happens with the text. */
  submit: (text: string) => Action<Result>;
}

/** A dialog that sends one text. It closes once the text was accepted, so that nothing has to be typed again. */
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
            if (answer.code === READ_BY_CALLER) {
              // The user looks at what has changed beneath, and goes on with his text.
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
