Pod::Spec.new do |s|
  s.name = 'WebViews'
  s.version = '1.0.0'
  s.summary = 'Manages the data that all web views share'
  s.homepage = 'https://www.jov.example'
  s.license = 'UNLICENSED'
  s.author = 'JOV'
  s.source = { git: '' }
  s.platforms = { ios: '16.4' }
  s.swift_version = '5.9'
  s.static_framework = true
  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
  s.dependency 'ExpoModulesCore'
end
