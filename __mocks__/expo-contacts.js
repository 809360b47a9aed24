/** The phone's address book. A test fills it: `Contact.getAllDetails.mockResolvedValue([…])`. */
module.exports = {
  ContactField: {
    GIVEN_NAME: 'givenName',
    FAMILY_NAME: 'familyName',
    EMAILS: 'emails',
    PHONES: 'phones',
    THUMBNAIL: 'thumbnail',
    DATES: 'dates',
    BIRTHDAY: 'birthday',
  },
  Contact: { getAllDetails: jest.fn(async () => []) },
  requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
};
