/** The platform's run-time API: "API" in SCORM 1.2, "API_1484_11" in SCORM 2004. It lies in a window around the course. */
window.findApi = (name) => {
  let page = window;
  while (!page[name] && page.parent !== page) page = page.parent;
  return page[name];
};
