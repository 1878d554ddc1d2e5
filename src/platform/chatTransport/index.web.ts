import './forgivingXml';

export { connect } from '@vorund/korvo-basic-model/lib/im/strophe';
