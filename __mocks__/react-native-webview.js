const { createElement, useImperativeHandle } = require('react');

// A page that stays where it is.
function WebView({ ref, ...props }) {
  useImperativeHandle(ref, () => ({ goBack() {}, goForward() {}, reload() {} }));
  return createElement('WebView', props);
}

module.exports = { WebView };
