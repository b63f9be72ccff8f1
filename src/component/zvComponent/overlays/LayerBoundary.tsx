import { Component, type ReactNode } from 'react';
import { reportError } from '@/platform/uncaughtErrors';

interface LayerBoundaryProps {
  /** The layer has vanished, since it can't be drawn. */
  onFailed?: () => void;
  children: ReactNode;
}

/** Keeps an error inside a layer from taking the pages below it down. */
export class LayerBoundary extends Component<LayerBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    reportError(error);
    this.props.onFailed?.();
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
