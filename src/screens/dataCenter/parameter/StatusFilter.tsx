import { useState } from 'react';
import { ZVModalBox } from '@/component/zvComponent/overlays/ZVModalBox';
import { CheckBox } from '@/component/zvComponent/pickers/CheckBox';
import { parameterStatusData } from '@/data/parameter/filters';

interface StatusFilterProps {
  isOpen: boolean;
  /** The state in force, as its place in the table. Each opening starts from it. */
  value: number | null;
  onConfirm: (value: number | null) => void;
  onClosed: () => void;
}

/** The panel that narrows the ledger to deals in one state. */
export function StatusFilter({ isOpen, value, onConfirm, onClosed }: StatusFilterProps) {
  const [pending, setPending] = useState(value);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen) setPending(value);
  }
  return (
    <ZVModalBox
      isOpen={isOpen}
      onClosed={onClosed}
      hasFooter
      onReset={() => setPending(null)}
      onConfirm={() => {
        // The panel is still to be seen while it leaves.
        if (!isOpen) return;
        onConfirm(pending);
        onClosed();
      }}
      contentView={
        <CheckBox
          title="状态"
          column={2}
          listData={parameterStatusData}
          keyValue={pending}
          handleChange={(choice) => setPending(choice as number | null)}
          style={padding}
        />
      }
    />
  );
}

const padding = { paddingVertical: 16 };
