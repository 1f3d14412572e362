import { Component, type ErrorInfo, type ReactNode } from 'react';
import { monitoring } from '@/platform/monitoring';

export type Crash = { error: Error; componentStack: string | null };

type Props = {
  children: ReactNode;
  /** What stands in the children's place after a crash, until `reset` draws them again. */
  fallback?(crash: Crash, reset: () => void): ReactNode;
  /** Called once a crash, when the fallback has been drawn. */
  onCatch(crash: Crash): void;
};

type State = { crash: Crash | null };

/** Keeps what throws while it is drawn from taking more with it. */
export class CrashCatcher extends Component<Props, State> {
  override state: State = { crash: null };

  // Anything can be thrown, and a thrown null must not read as "no error".
  static getDerivedStateFromError(thrown: unknown): State {
    const error = thrown instanceof Error ? thrown : new Error(String(thrown));
    return { crash: { error, componentStack: null } };
  }

  override componentDidCatch(thrown: Error, { componentStack = null }: ErrorInfo) {
    const crash = { error: this.state.crash?.error ?? thrown, componentStack };
    this.setState({ crash });
    this.props.onCatch(crash);
  }

  reset = () => this.setState({ crash: null });

  override render() {
    const { crash } = this.state;
    return crash ? this.props.fallback?.(crash, this.reset) : this.props.children;
  }
}

const STACK_LINES_REPORTED = 25;

export function reportCrash({ error, componentStack }: Crash, isFatal: boolean) {
  monitoring.trackError(error, 'error-boundary', {
    is_fatal: isFatal,
    ...(componentStack && {
      component_stack: componentStack.split('\n').slice(0, STACK_LINES_REPORTED).join('\n'),
    }),
  });
}
