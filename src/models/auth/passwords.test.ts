/*
 * Pins down the two sets of password rules, the score with its levels, and the two e-mail tests,
 * which differ in strictness. Many rows sit just beside a limit, so a small change of a rule shows
 * up here.
 */
import { isValidEmail } from './isValidEmail';
import { isEmailValid, isPasswordValid } from './legacyLoginRules';
import { isValidPassword } from './passwordRules';
import { calculateLevel, PASSWORD_VARIATIONS, scorePassword } from './passwordScore';

// Only A to Z and a to z count as letters, so the accented ones in the third row do not make up
// for the missing lowercase.
it.each([
  ['', ['min-value', 'upper-case', 'lowercase-value']],
  ['abcdefgh', ['upper-case']],
  ['ABCDéèàç', ['lowercase-value']],
  ['Abcdefg', ['min-value']],
  ['Abcdefgh', undefined],
])('"%s" breaks the rules %j', (password, errorTypes) => {
  // `toEqual` ignores undefined properties, so a good result without `errorTypes` matches.
  expect(isValidPassword(password)).toEqual({ status: errorTypes ? 'error' : 'good', errorTypes });
});

// Nine times 'a' earns 5 + 5/2 + … + 5/9, about 14.1, cut to 14; level 2 follows from 8 × 14 / 100
// = 1.12, rounded down to index 1. The underscore belongs to no class, which costs 10 and leaves
// 4. Eight characters are below the minimum of 9 and score 0.
it.each([
  ['Abcdefgh', 0, 1],
  ['_________', 4, 1],
  ['aaaaaaaaa', 14, 2],
  ['abcdefghi', 45, 4],
  ['abcDEF123!?é', 90, 8],
  ['abcdeFGHIJ12345!?#$%', 100, 9],
])('"%s" scores %d, which is level %d', (pass, score, level) => {
  expect(scorePassword({ pass, minLength: 9, limit: 100, variations: PASSWORD_VARIATIONS })).toBe(score);
  expect(calculateLevel(score, [1, 2, 3, 4, 5, 6, 7, 8, 9])).toBe(level);
});

// The accented letter counts as a kind of its own, the space as none. An empty password fails even
// with both minimums at 0.
it.each([
  ['abcdefgh', {}, false],
  ['abcdefg1', {}, true],
  ['abcdefgé', {}, true],
  ['abcd efgh', {}, false],
  ['abcde1', {}, false],
  ['abcde1', { minPasswordLength: 6 }, true],
  ['abcdefg1', { minVariationNumber: 3 }, false],
  ['', { minPasswordLength: 0, minVariationNumber: 0 }, false],
])('the step-by-step login judges "%s" with %j: %s', (password, minimums, isValid) => {
  expect(isPasswordValid(password, minimums)).toBe(isValid);
});

// The lenient test wants no white space and a dot somewhere after an at-sign, so a doubled at-sign
// passes it.
it.each([
  ['ana@dornel.example', true, true],
  ['ana@@dornel.x', true, false],
  ['ana@dornel', false, false],
  ['ana b@dornel.example', false, false],
])('"%s" is an address to the lenient test: %s, to the strict one: %s', (email, lenient, strict) => {
  expect([isEmailValid(email), isValidEmail(email)]).toEqual([lenient, strict]);
});
