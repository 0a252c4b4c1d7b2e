const stepsOf = (path: string) => path.split('/').filter((step) => step && !/^(\.|index|\(.*\))$/.test(step));

/** Whether an address's path fits a file of `routes/`. Where several fit, the router has the last word. */
export function isRouteOf(pathname: string, file: string) {
  const asked = stepsOf(pathname);
  const steps = stepsOf(file.replace(/\.tsx$/, ''));
  return steps.length === asked.length && steps.every((step, at) => /^\[\w/.test(step) || step === asked[at]);
}
