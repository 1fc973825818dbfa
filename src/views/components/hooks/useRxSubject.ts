import { useState } from 'react';
import { Subject } from 'rxjs';

/** One subject for the component's whole life. */
export function useRxSubject<Value>() {
  const [subject] = useState(() => new Subject<Value>());
  return subject;
}
