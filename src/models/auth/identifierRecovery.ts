import { isRecord, isText } from '#/models/helpers/shapes';
import { getSsoLoginDomain } from '#/models/user/accountSettings';

// biome-ignore format: a table
const COUNTRY_NAMES = {
  DZA: 'Algeria', ARG: 'Argentina', AUS: 'Australia', AUT: 'Austria', BEL: 'Belgium', BRA: 'Brazil', CHL: 'Chile',
  EGY: 'Egypt', FRA: 'France', GRC: 'Greece', HUN: 'Hungary', IND: 'India', ITA: 'Italy', JPN: 'Japan',
  MYS: 'Malaysia', MLT: 'Malta', MAR: 'Morocco', NLD: 'Netherlands', POL: 'Poland', PRT: 'Portugal',
  KOR: 'Republic of Korea', SRB: 'Republic of Serbia', ROU: 'Romania (New)', SVK: 'Slovakia', ZAF: 'South Africa',
  ESP: 'Spain', CHE: 'Switzerland', TUR: 'Turkey', ARE: 'United Arab Emirates', GBR: 'United Kingdom',
};

export const RECOVERY_COUNTRIES = Object.entries(COUNTRY_NAMES).map(([shortCode, label]) => ({ shortCode, label }));

/** A login of the single-sign-on domain is known to its owner by what stands before the at-sign. */
export function toIdentifier(login = '') {
  const domain = getSsoLoginDomain();
  return domain && login.endsWith(domain) ? login.replace(/@[^@]*$/, '') : login;
}

export const writeRecoveryMessage = (login: string) => JSON.stringify({ action: 'onFinish', login });

/** Throws on a text that is no JSON, without quoting it. */
export function readRecoveryMessage(text: string): string | undefined {
  let message: unknown;
  try {
    message = JSON.parse(text);
  } catch {
    throw new Error('The recovery page has posted a message that is no JSON');
  }
  return isRecord(message) && isText(message.login) ? message.login : undefined;
}
