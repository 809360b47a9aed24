const { createElement, useImperativeHandle } = require('react');

const nothing = () => {};

// A page that stays where it is and never answers.
function WebView({ ref, ...props }) {
  useImperativeHandle(ref, () => ({
    goBack: nothing,
    goForward: nothing,
    reload: nothing,
    postMessage: nothing,
    injectJavaScript: nothing,
    requestFocus: nothing,
  }));
  return createElement('WebView', props);
}

module.exports = { WebView };
