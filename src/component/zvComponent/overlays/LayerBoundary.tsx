import { Component, type ReactNode } from 'react';
import { reportError } from '@/platform/uncaughtErrors';

interface LayerBoundaryProps {
  /** Runs after the layer has failed to render. */
  onFailed?: () => void;
  children: ReactNode;
}

/** Keeps an error in a layer from crashing the pages below. */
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
