/*
 * Signs in with Google in the browser, straight from the button. A press reports the choice and
 * opens Google's window; the access token that comes back fetches the profile, and the profile is
 * dispatched as a login. The next page follows once that login completes. Without a web client id,
 * the button only reports the choice.
 */
import { GoogleOAuthProvider, useGoogleLogin } from '@react-oauth/google';
import { tap } from 'rxjs';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { getLoginConfig } from '#/models/launch/selectors';
import { doLoginGoogle } from '#/services/auth/actions';
import type { GoogleUserData } from '#/services/auth/requests';
import { bearer } from '#/services/request/apiRequest';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { ChoiceButton, type GoogleButtonProps } from './ChoiceButton';

const PROFILE_URL = 'https://www.googleapis.com/oauth2/v3/userinfo';

/** A browser opens Google's window only within a press, so the button itself signs in. */
export function GoogleLoginButton(props: GoogleButtonProps) {
  // SignInButton is a component of its own because useGoogleLogin must run below
  // GoogleOAuthProvider, which in turn needs the client id.
  const clientId = useAppSelector(getLoginConfig)?.webClientId;
  if (!clientId) return <ChoiceButton {...props} />;
  return (
    <GoogleOAuthProvider clientId={clientId}>
      <SignInButton {...props} />
    </GoogleOAuthProvider>
  );
}

function SignInButton({ goToNextPage, onPress, ...look }: GoogleButtonProps) {
  const dispatch = useAppDispatch();
  const ownerId = useAppSelector(getCurrentOwnerMemberId);

  // Moves on at complete, not at each value, so a login that fails with an error does not lead to
  // the next page.
  const logIn = (userData: GoogleUserData) =>
    dispatch(doLoginGoogle(userData, ownerId)).pipe(tap({ complete: goToNextPage }));
  // A failed profile request ends in console.warn and no login is dispatched.
  const signIn = useGoogleLogin({
    onSuccess: ({ access_token }) =>
      fetchUserData(access_token).then((userData) => fireAndForget(logIn(userData)), console.warn),
    onError: console.warn,
    onNonOAuthError: console.warn,
  });

  // Both calls run synchronously within the press; waiting for something before signIn could make
  // the browser block the window.
  const start = () => {
    onPress();
    signIn();
  };
  return <ChoiceButton {...look} onPress={start} />;
}

async function fetchUserData(accessToken: string): Promise<GoogleUserData> {
  const answer = await fetch(PROFILE_URL, { headers: { authorization: bearer(accessToken) } });
  // fetch resolves even for a status such as 401, so without this check an error body would be
  // read as a profile.
  if (!answer.ok) throw new Error(`The Google profile was refused with ${answer.status}`);
  const { sub, email, name, given_name, family_name, picture } = await answer.json();
  // Google's sub, the stable id of the account, fills both googleId and id.
  return {
    accessToken,
    googleId: sub,
    email,
    name,
    givenName: given_name,
    familyName: family_name,
    imageUrl: picture,
    id: sub,
  };
}
