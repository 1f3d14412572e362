// The phone waits for no script. Having this twin keeps the browser's file out of the phone's type check.
export {};
