import { account } from './en/account';
import { community } from './en/community';
import { general } from './en/general';
import { lessons } from './en/lessons';
import { sessions } from './en/sessions';
import { words } from './en/words';

/**
 * The reference bundle: its keys type every look-up, and it fills the gaps of other languages.
 *
 * Learners read "capsule" for a lesson, "topic" for a chapter, "Memorize" for revision and "Sprint"
 * for the timed challenge. `key_plural` is the plural of `key`. Blanks at the ends of a text count.
 */
const TRANSLATION_BUNDLE_EN = { ...words, ...general, ...lessons, ...sessions, ...account, ...community };

export default TRANSLATION_BUNDLE_EN;
