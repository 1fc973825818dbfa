// The named colours of the interface. Two names may share a value: a screen names the one that it means.

export const darkGrey500 = '#1E3145';
export const darkGrey400 = '#35475B';
export const darkGrey300 = '#637385';
export const darkGrey200 = '#ADB6C1';
export const darkGrey100 = '#DFE2E7';

/**
 * The same five values as the dark greys, written out again: a change to one family leaves the
 * other as it was.
 */
export const darkBlue500 = '#1E3145';
export const darkBlue400 = '#35475B';
export const darkBlue300 = '#637385';
export const darkBlue200 = '#ADB6C1';
export const darkBlue100 = '#DFE2E7';

export const lightGrey500 = '#E5E5E5';
/**
 * The numbers do not order these greys by darkness: 200 is darker than 500.
 */
export const lightGrey200 = '#C6CCD4';
export const lightGrey150 = '#E8EAED';
export const lightGrey100 = '#F7F8F9';
export const lightGrey = '#F6F6F6';

export const kelvoraBlue500 = '#4781C4';
export const kelvoraBlue400 = '#719DD2';
export const kelvoraBlue300 = '#9ABADF';
export const kelvoraBlue200 = '#C4D6EC';
export const kelvoraBlue100 = '#EDF3F9';

export const kelvoraPink500 = '#C21A4C';
export const kelvoraPink400 = '#D56082';
export const kelvoraPink300 = '#E7A5B9';
export const kelvoraPink200 = '#F5DBE2';
export const kelvoraPink100 = '#FAEAEF';
/**
 * Equal to `kelvoraPink500`, but a literal of its own, so the two can drift apart.
 */
export const kelvRed = '#C21A4C';

export const kelvoraBrown500 = '#DB9700';

export const kelvoraYellow600 = '#E49D5C';
export const kelvoraYellow500 = '#FFB510';
export const kelvoraYellow400 = '#FFCB58';
export const kelvoraYellow300 = '#FFE19F';
export const kelvoraYellow200 = '#FFF1D1';
export const kelvoraYellow100 = '#FFF8E7';
/**
 * Equal to `kelvoraYellow200`, again as a separate literal.
 */
export const altKelvoraYellow = '#FFF1D1';
export const yellow80 = '#CD8D53';

export const validationGreen500 = '#34A77E';
export const validationGreen400 = '#5EC29D';
export const validationGreen300 = '#8DD9BB';
export const validationGreen200 = '#BCECD8';
export const validationGreen100 = '#EBFAF3';

export const dangerousRed500 = '#B03559';
export const dangerousRed400 = '#CA5E7B';
export const dangerousRed300 = '#DF8D9F';
export const dangerousRed200 = '#F0BCC5';
export const dangerousRed100 = '#FBEBED';
export const altDangerousRed = '#DF3D3F';

export const kelvoraPurple300 = '#3B3B8D';
/**
 * Reaches the older colour set under the name `kelvBlue`, so a change here shows there as well.
 */
export const kelvoraPurpleBO = '#3B3B8D';
export const kelvoraPurple80 = '#1D1D6D';
/**
 * Among these purples 100 is the darkest, whereas in the pinks, yellows and validation greens 100
 * is the palest step.
 */
export const kelvoraPurple100 = '#0A023A';
export const kelvoraPurple20 = '#DBD9E4';
export const kelvoraPurple00 = '#e7e6ed';
export const infoPurple = '#7B61FF';

/**
 * Here 100 is the dark end and 00 the pale one. A 100 of this family cannot stand in for a 100 of
 * the families that go up to 500.
 */
export const newNeutral100 = '#100B2D';
export const newNeutral90 = '#272241';
export const newNeutral80 = '#3B3657';
export const newNeutral70 = '#535068';
export const newNeutral60 = '#6A677C';
export const newNeutral50 = '#807E90';
export const newNeutral40 = '#9795A3';
export const newNeutral30 = '#ADACB7';
export const newNeutral20 = '#C4C3CB';
export const newNeutral10 = '#DAD9DF';
export const newNeutral00 = '#F1F0F2';

/**
 * The steps 40, 20, 10 and 00 equal their `newNeutral` namesakes, but 50 does not.
 */
export const neutral50 = '#6F7A86';
export const neutral40 = '#9795A3';
export const neutral20 = '#C4C3CB';
export const neutral10 = '#DAD9DF';
export const neutral00 = '#F1F0F2';

export const green60 = '#0FB781';
export const mainGreen100 = '#0C9267';
export const cyan60 = '#189FBE';
export const cyan100 = '#137F98';

export const backgroundLight = '#F9F7F4';
/**
 * A CSS gradient and not a plain colour, so a property such as `color` cannot take it. It repeats
 * the values of `cyan60` and `kelvoraPurple300` as text, and a change to those does not reach it.
 * The last stop lies past the end, so the far edge gets only about 94.6% of the way to the purple.
 */
export const linearBackgroundColor = 'linear-gradient(86.09deg, #189FBE, #3B3B8D 105.72%)';

// Texts and signs
export const bodyText = '#232323';
export const labelText = '#363636';
export const authoredText = '#383838';
export const secondaryText = '#4a4a4a';
export const mutedText = '#575656';
/**
 * Also the text colour of an `info` popup.
 */
export const noticeText = '#015b94';
export const signAccent = '#44c1c8';
export const passwordAccent = '#f4b02c';

// Backgrounds
export const white = 'white';
export const black = 'black';
/**
 * Also the ground behind the neutral avatar figure.
 */
export const pageBackground = '#eff3f4';
export const profileBackground = '#f9f9f9';
export const pictureBackground = '#f3f3f3';
export const tipViewerBackground = '#111B25';
export const hoverBackground = '#f4f4f4';
export const loginButtonBackground = '#f2f2f2';

// Lines, and the empty part of a bar or a ring
export const hairline = '#f1f1f1';
export const divider = '#ededed';
export const barTrack = '#d8d8d8';
/**
 * The unfilled part of the profile ring, unless its caller names another colour.
 */
export const ringTrack = '#e1e1e1';
export const groove = '#cccccc';
export const emptyStar = '#e0e0e0';
export const inactive = '#d6d5d5';

// Over a picture, a colour or the page
export const scrim = 'rgba(0, 0, 0, 0.6)';
/**
 * The veils differ only in opacity: at 0.8, a fifth of what lies behind still shows through.
 */
export const veil60 = 'rgba(255, 255, 255, 0.6)';
export const veil70 = 'rgba(255, 255, 255, 0.7)';
export const veil80 = 'rgba(255, 255, 255, 0.8)';
export const veil85 = 'rgba(255, 255, 255, 0.85)';

// Outcomes
export const infoColor = '#00b1d0';
/**
 * Shared by the success toasts and the older colour set.
 */
export const successColor = '#00bf75';
export const approvalColor = '#2aab67';
export const goodAnswerColor = '#4BB543';
export const warningColor = '#f9ad31';
/**
 * The toast test compares the background of an error toast with this value written out, so both
 * have to change together.
 */
export const errorColor = '#e63d11';
/**
 * The older colour set passes this on as `danger`, and `softAlertColor` as `dangerMid`.
 */
export const wrongColor = '#ea212e';
export const softAlertColor = '#e96768';
export const alertColor = 'red';
export const medalGold = '#ffc31d';

// The video editor
export const editorGrey = '#3F3F3F';
export const timeMarker = '#DA3A4C';
export const pickedTime = '#efb240';
