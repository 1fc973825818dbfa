/** For a text that may quote an address, on its way to a log or a crash report. */
export const hideTokens = (text: string) =>
  text
    .replace(/(token|rawLogin|email|signature|[?&]code)=[^&\s"']+/gi, '$1=hidden')
    // Before the login, a path names the learner by what they have typed.
    .replace(/(\/public\/users\/(?:infos\/)?)[^/\s]+(?=\/)/g, '$1hidden');
