// Re-export by name only. Files on the way to the first screen import by path instead.
export { Button, type ButtonProps } from './button/Button';
export { ConnectionBanner } from './ConnectionBanner';
export { DuckNotice } from './DuckNotice';
export { ErrorBoundary } from './error-boundary/ErrorBoundary';
export { CustomToast } from './toast/CustomToast';
