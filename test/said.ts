import { AccessibilityInfo } from 'react-native';

/** What a phone's screen reader has been told in this test since the last look. */
export function said() {
  const { calls } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  return calls.splice(0).map(([text]) => text);
}

afterEach(() => void said());
