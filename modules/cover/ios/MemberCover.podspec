Pod::Spec.new do |s|
  s.name           = 'MemberCover'
  s.version        = '1.0.0'
  s.summary        = 'Covers the app in the list of open apps'
  s.license        = 'UNLICENSED'
  s.author         = 'Calvera Vaska'
  s.homepage       = 'https://members.example.com'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files   = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
