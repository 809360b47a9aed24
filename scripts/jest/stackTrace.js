/** The files on the way here, which the preset looks through for mocks. Its own reader fails in "norvik (1)". */
exports.getSync = () => {
  const { prepareStackTrace } = Error;
  Error.prepareStackTrace = (_, sites) => sites.map((site) => ({ fileName: site.getFileName() ?? '' }));
  const files = new Error().stack;
  Error.prepareStackTrace = prepareStackTrace;
  return files;
};
