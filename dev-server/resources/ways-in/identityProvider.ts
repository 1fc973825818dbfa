/*
 * Plays a company's sign-in page: a GET shows the form and a POST checks the e-mail and password.
 * Success redirects to the app with a new token in the query, while failure shows the form again
 * with status 401.
 */
import express from 'express';
import { renderPage } from '../../kit/page';
import type { Platform } from '../../kit/platform';
import { issueToken } from '../../kit/tokens';
import { isPasswordOf } from '../../seed/passwords';
import { findUserByEmail } from '../auth';

/**
 * Both paths lead to the same handlers, which don't read the organisation.
 */
const ROUTES = ['/saml/login/:organisation', '/oauth/:organisation'];

/**
 * The form has no action, so the browser posts it back to the address that showed it.
 */
const FORM = `<form method="post" style="display: grid; gap: 1em; max-width: 22em">
  <label style="display: grid">Work e-mail <input name="email" type="email" required style="font: inherit"></label>
  <label style="display: grid">Password <input name="password" type="password" required style="font: inherit"></label>
  <button style="font: inherit; padding: .5em">Sign in</button>
  <a href="/">Back to the app</a>
</form>`;

/** A company's sign-in page, which sends the browser back to the app with a token. */
export function mountIdentityProvider({ app, db }: Platform) {
  const page = (text: string) => renderPage('Company sign-in', text, FORM);

  app.get(ROUTES, (_request, response) => void response.send(page('One account for all the tools of your company.')));

  app.post(ROUTES, express.urlencoded(), ({ body }, response) => {
    const user = findUserByEmail(db, String(body?.email));
    // Status 303 makes the browser follow with a GET instead of repeating the POST.
    if (user && isPasswordOf(db, user._id, String(body.password)))
      response.redirect(303, `/?token=${issueToken(db, user._id)}`);
    else response.status(401).send(page('This address and this password do not go together.'));
  });
}
