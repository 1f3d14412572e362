import { useState } from 'react';
import { DebugRow } from './DebugRow';

export function ErrorTestPanel() {
  const [isBroken, setBroken] = useState(false);
  if (isBroken) throw new Error('Test render error from debug menu');

  return (
    <>
      <DebugRow icon="circle-warning" label="Throw Render Error" onPress={() => setBroken(true)} />
      <DebugRow icon="timer" label="Throw Async Error" onPress={throwLater} />
      <DebugRow icon="x-circle" label="Unhandled Promise Rejection" onPress={rejectUnhandled} />
    </>
  );
}

function throwLater() {
  setTimeout(() => {
    throw new Error('Test async error from debug menu');
  }, 0);
}

function rejectUnhandled() {
  void Promise.reject(new Error('Test unhandled rejection from debug menu'));
}
