import { Component, type ErrorInfo, type ReactNode } from 'react';
import { appStore } from '@/core/stores/appStore';
import { monitoring } from '@/platform/monitoring';
import { ErrorFallback } from './ErrorFallback';

const STACK_LINES_REPORTED = 25;

type State = { error: Error | null; componentStack: string | null };

const EMPTY: State = { error: null, componentStack: null };

export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  override state = EMPTY;

  // Anything can be thrown, and a thrown null must not read as "no error".
  static getDerivedStateFromError(thrown: unknown) {
    return { error: thrown instanceof Error ? thrown : new Error(String(thrown)) };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    this.setState({ componentStack: componentStack ?? null });
    monitoring.trackError(this.state.error ?? error, 'error-boundary', {
      is_fatal: true,
      ...(componentStack && {
        component_stack: componentStack.split('\n').slice(0, STACK_LINES_REPORTED).join('\n'),
      }),
    });
  }

  handleReset = () => this.setState(EMPTY);

  override render() {
    const { error, componentStack } = this.state;
    if (!error) return this.props.children;
    if (!appStore.getState().errorBoundaryActive) throw error;
    return <ErrorFallback error={error} componentStack={componentStack} onReset={this.handleReset} />;
  }
}
