// In the browser these take the place of the navigation library's own headers and badges, see metro.config.js: the app
// draws its headers itself.
const Nothing = () => null;

module.exports = {
  Badge: Nothing,
  Button: Nothing,
  Header: Nothing,
  HeaderBackButton: Nothing,
  HeaderBackground: Nothing,
  HeaderButton: Nothing,
  HeaderTitle: Nothing,
};
