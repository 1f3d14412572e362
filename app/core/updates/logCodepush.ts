/*
 * Sends the update events to monitoring, with the event's name in both the message and the
 * `codepush` attribute, beside its data.
 */
import { monitoring } from '@/platform/monitoring';
import type { Attributes, LogLevel } from '@/platform/monitoring/types';
import { CodepushEvt } from './CodepushEvt';

/**
 * `data` is spread last, so a key `evt` in it would replace the event's name.
 */
export function logCodepush(evt: CodepushEvt, data: Attributes = {}, level: LogLevel = 'info') {
  monitoring.log(level, `[codepush] ${evt}`, { codepush: { evt, ...data } });
}

/** A failure as the update events carry it. */
export const errorText = (error: unknown) => (error instanceof Error ? error.message : String(error));

export function logWriteFailure(key: string, error: unknown) {
  logCodepush(CodepushEvt.StorageWriteFailed, { key, error: errorText(error) }, 'error');
}
