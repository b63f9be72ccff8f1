/*
 * Shows a panel for choosing one status of the ledger. The choice stays in `pending` until it is
 * confirmed, so closing the panel otherwise leaves the applied status alone.
 */
import { useState } from 'react';
import { ZVModalBox } from '@/component/zvComponent/overlays/ZVModalBox';
import { CheckBox } from '@/component/zvComponent/pickers/CheckBox';
import { parameterStatusData } from '@/data/dataCenter/parameter/filters';

interface StatusFilterProps {
  isOpen: boolean;
  /** The applied status: its index in `parameterStatusData`, or null for all. */
  value: number | null;
  onConfirm: (value: number | null) => void;
  onClosed: () => void;
}

export function StatusFilter({ isOpen, value, onConfirm, onClosed }: StatusFilterProps) {
  const [pending, setPending] = useState(value);
  const [wasOpen, setWasOpen] = useState(isOpen);
  // Runs during render, not in an effect, so the panel opens on the applied status without first
  // showing an abandoned choice. Updating `wasOpen` stops the repetition, as the next pass finds
  // both flags equal.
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
        // The closing panel can still be tapped.
        if (!isOpen) return;
        // After a reset this passes null, which clears the filter.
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
