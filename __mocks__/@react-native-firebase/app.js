// A build without google-services.json.
module.exports = { getApps: () => [] };
